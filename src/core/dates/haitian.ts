import moment from 'moment-timezone/moment-timezone';

/** The date library has no Haitian Creole. */
moment.defineLocale('ht', {
  months: 'janvye_fevriye_mas_avril_me_jen_jiyè_out_septanm_oktòb_novanm_desanm'.split('_'),
  monthsShort: 'janv_fevr_mas_avr_me_jen_jiy_out_sept_okt_nov_des'.split('_'),
  weekdays: 'dimanch_lendi_madi_mèkredi_jedi_vandredi_samdi'.split('_'),
  weekdaysShort: 'dim_len_mad_mèk_jed_van_sam'.split('_'),
  weekdaysMin: 'di_le_ma_mè_je_va_sa'.split('_'),
  longDateFormat: {
    LT: 'HH:mm',
    LTS: 'HH:mm:ss',
    L: 'DD/MM/YYYY',
    LL: 'D MMMM YYYY',
    LLL: 'D MMMM YYYY HH:mm',
    LLLL: 'dddd D MMMM YYYY HH:mm',
  },
  relativeTime: {
    future: 'nan %s',
    past: 'sa gen %s',
    s: 'kèk segonn',
    ss: '%d segonn',
    m: 'yon minit',
    mm: '%d minit',
    h: 'inèdtan',
    hh: '%d èdtan',
    d: 'yon jou',
    dd: '%d jou',
    M: 'yon mwa',
    MM: '%d mwa',
    y: 'yon ane',
    yy: '%d ane',
  },
});
