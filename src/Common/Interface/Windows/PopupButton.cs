using Quarn.Dialogs;

namespace Velko.UI;

public sealed class PopupButton : DialogButton<PopupResult>;
