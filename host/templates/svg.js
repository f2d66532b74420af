// Replaces all that the page's body holds with the markup put in for %1s, and any inline style of
// the body with a zero margin.
(function () {
  var markup = `%1s`;
  document.body.setAttribute("style", "margin:0 !important;");
  document.body.innerHTML = markup;
})();
