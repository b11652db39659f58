namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>A size of cells. Things say how many of them they cover. Only the file counts.</summary>
public class GridUnit : Asset;
