namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>A kind of place, such as shelves. Only the file counts.</summary>
public class SnappingCategory : Asset;
