using Utils.Motions.Core.DragDrop.Components;

namespace Zuraverov.Common.Characters;

/// <summary>On a thing that friends eat or drink.</summary>
public sealed class Food : DragDropComponent;
