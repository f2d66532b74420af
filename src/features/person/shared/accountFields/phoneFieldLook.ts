/** Has the phone number's field, which is the toolkit's, look like the text fields of the sign-in pages. */
export const phoneFieldLook = {
  '& .MuiInput-root': { borderBottomColor: 'rgba(0, 0, 0, 0.42)', fontSize: '1rem' },
  // The text below a disabled field says why it takes nothing, and has to be readable.
  '& .MuiFormHelperText-root.Mui-disabled': { color: 'text.secondary' },
};
