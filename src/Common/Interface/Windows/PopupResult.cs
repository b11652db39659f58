namespace Velko.UI;

public enum PopupResult { None, Cancel, Yes, No }
