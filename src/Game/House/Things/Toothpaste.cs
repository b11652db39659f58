using Utils.Motions.Core.DragDrop.Components;

namespace Zuraverov.Bathroom;

/// <summary>Given to friends, it makes them brush their teeth.</summary>
public sealed class Toothpaste : DragDropComponent;
