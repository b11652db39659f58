namespace Utils.Motions.Core.DragDrop;

/// <summary>Can be lifted, carried, thrown and put into places.</summary>
public class MotionEntryDragDrop : MotionEntryDragDropBase;
