namespace Utils.UI.Dialogs;

public enum DialogBoxResult { None, Yes, No }
