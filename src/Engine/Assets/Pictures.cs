using System.Collections.Concurrent;
using System.Xml.Linq;
using SkiaSharp;

namespace Engine;

/// <summary>Finds sprites by name and makes their pixels: once, at the size they are shown, on all cores.</summary>
internal static class Pictures
{
    /// <summary>Pixels of our drawings a unit.</summary>
    public const float DrawingUnit = 70;
    /// <summary>Pixels a unit of textures and of the package's pictures.</summary>
    public const float PictureUnit = 100;
    /// <summary>A package picture is two units wide; in the pixels of drawings.</summary>
    public const float PictureSide = 2 * DrawingUnit;
    /// <summary>The white edge of such a picture, in the pixels of drawings.</summary>
    public const float Edge = PictureSide / PictureBook.Side;
    /// <summary>So far pixels may be stretched before they are made anew.</summary>
    public const float Enough = 0.8f;

    private static readonly ConcurrentDictionary<string, Lazy<DrawingFile>> s_drawings = new();
    private static readonly List<Sheet> s_sheets = [];
    private static readonly Dictionary<Sprite, Task> s_redrawing = [];
    private static readonly Dictionary<string, int> s_visits = [];
    private static string s_scene = "";

    /// <summary>Grows with every scene; sheets remember it.</summary>
    public static int SceneNumber { get; private set; }

    /// <summary>What all sheets take.</summary>
    public static long Bytes => s_sheets.Sum(static sheet => 4L * sheet.Width * sheet.Height);

    /// <summary>The first drawing of a process takes long: the kit, the package's pictures, the drawing library. Any thread may make it.</summary>
    public static void WarmUp() => _ = new DrawingFile(XElement.Parse("""
        <svg xmlns="http://www.w3.org/2000/svg"><g id="it"><token x="0" y="0" a="#fff"><pic name="star" size="9" rim="1"/><t>A</t></token></g></svg>
        """));

    /// <summary>`fish`, `fish?color=coral&amp;edge=1`, `lagoon` or `lagoon/bucket`; none when there is no such picture.</summary>
    public static Sprite? Find(string name, string folder)
    {
        var variant = Variant.Of(name);
        if (IsPackaged(variant.Name, folder))
            return Packaged(variant);
        if (Drawing(variant.Name, folder, out string group) is { } drawing)
        {
            if (drawing.Find(group) is not { } sketch)
                return null;
            // A drawing that holds only groups hides no picture of the same name.
            if (!sketch.Body.IsEmpty || !PictureBook.Has(variant.Name))
                return variant.IsChanged ? new Sprite(BodyOf(sketch), sketch.Border, () => drawing.Vary(group, variant)) : SpriteOf(sketch);
        }
        if (Texture.Read(variant.Name, folder) is { } texture)
            return variant.IsChanged ? Photo.Vary(texture, variant) : new Sprite(texture, new Rect(0, 0, texture.Width, texture.Height), new Vector2(0.5f));
        return PictureBook.Has(variant.Name) ? Packaged(variant) : null;
    }

    /// <summary>Names that somebody may have meant who got none.</summary>
    public static IEnumerable<string> NamesLike(string name, string folder)
    {
        string whole = name[..Math.Max(0, name.LastIndexOf('/'))];
        return Open(whole, folder) is { } drawing ? drawing.Names.Select(group => $"{whole}/{group}") : PictureBook.Names;
    }

    /// <summary>Reads the drawing that this name may mean; any thread may call it.</summary>
    public static void ReadAhead(string name, string folder)
    {
        name = name.Split('?')[0];
        if (!IsPackaged(name, folder))
            Drawing(name, folder, out _);
    }

    public static Sprite SpriteOf(Sketch sketch) => new(BodyOf(sketch), sketch.Border, () => sketch);

    /// <summary>Where a drawing has one of its groups, in the world; none when there is no such group.</summary>
    public static Vector2? Place(string name, string folder)
    {
        if (Drawing(name, folder, out string group)?.Find(group) is not { } sketch)
            return null;
        return new Vector2(sketch.Pivot.X - 960, 540 - sketch.Pivot.Y) / DrawingUnit;
    }

    /// <summary>Pixels a unit of a sprite on this object in the usual view, also before the object is arranged or even in a scene.</summary>
    public static float ShownScale(SceneObject it, float stretch)
    {
        // The units of a canvas are pixels of our drawings; its own scale comes when it is shown.
        float unit = it.FindUp<Frame>() != null || it.FindUp<Canvas>() != null ? 1 / DrawingUnit : 1, scale = 1;
        for (var above = it; above is not null && above.Get<Canvas>() == null; above = above.Parent)
            scale *= MathF.Max(MathF.Abs(above.LocalScale.X), MathF.Abs(above.LocalScale.Y));
        // What is tiny at first will grow: things pop up from nothing.
        return Camera.UsualScale * stretch * unit * (scale < 0.1f ? 1 : scale);
    }

    /// <summary>
    /// A new scene takes over, and what it needs stays. From a game the child goes back to the menu: the pictures of the last scene stay as well,
    /// unless it is entered more rarely than the new one.
    /// </summary>
    public static void BeginScene(string name, IEnumerable<Sprite> needed)
    {
        s_visits[name] = s_visits.GetValueOrDefault(name) + 1;
        bool comesHome = s_visits.GetValueOrDefault(s_scene) < s_visits[name];
        s_scene = name;
        SceneNumber++;
        Sprite.LeaveTextures();
        foreach (var sprite in needed)
            if (sprite.Slot?.Sheet is { } sheet)
                sheet.LastUse = SceneNumber;
        for (int i = s_sheets.Count - 1; i >= 0; i--)
            if (s_sheets[i].LastUse < (comesHome ? SceneNumber : SceneNumber - 1))
                Remove(s_sheets[i]);
    }

    /// <summary>Makes pixels that nobody has prepared, at once.</summary>
    public static void Make(List<(Sprite Sprite, float Scale)> missing)
    {
        var rasters = new Raster?[missing.Count];
        Parallel.For(0, missing.Count, i => rasters[i] = Draw(missing[i].Sprite, missing[i].Scale));
        for (int i = 0; i < rasters.Length; i++)
            Keep(missing[i].Sprite, rasters[i]);
    }

    /// <summary>Whether a sprite has no pixels or far too few for so many pixels a unit.</summary>
    public static bool Needs(Sprite sprite, float scale) => sprite.Sketch != null && (sprite.Slot is not { Name: not 0 } slot || slot.Scale < Useful(sprite, scale) * Enough);

    /// <summary>Makes larger pixels beside the running program; until then the old ones are shown.</summary>
    public static void Redraw(Sprite sprite, float scale)
    {
        if (Needs(sprite, scale) && !s_redrawing.ContainsKey(sprite))
            BeginRedraw(sprite, scale);
    }

    /// <summary>The work on them.</summary>
    public static IEnumerable<Task> Redrawing => s_redrawing.Values;

    /// <summary>Its pixels, on any thread; none when it can't be drawn.</summary>
    public static Raster? Draw(Sprite sprite, float scale)
    {
        try
        {
            return sprite.Sketch is { } sketch ? new Raster(sketch.Value, Useful(sprite, scale) / DrawingUnit) : null;
        }
        catch (Exception error)
        {
            Log.Error(error, sprite.AssetName);
            return null;
        }
    }

    /// <summary>Gives pixels to the drawing context.</summary>
    /// <param name="raster">None when the sprite can't be drawn: it stays as it is, or clear, since each frame would fail again.</param>
    /// <param name="isEarly">They are for the next scene. If another one comes that doesn't need them, they go at once.</param>
    public static void Keep(Sprite sprite, Raster? raster, bool isEarly = false)
    {
        if (raster == null)
        {
            var shown = sprite.Slot is { Name: not 0 } slot ? slot : new Slot(null, new Texture(1, 1), 0, [new Part(sprite.Body, new Rect(0, 0, 1, 1), false)]);
            sprite.Slot = shown with { Scale = float.PositiveInfinity };
            return;
        }
        // What earlier scenes have shown too, like a house of the village on a cover, would keep a shared sheet of this scene for good.
        bool isAlone = raster.IsLarge || sprite.Slot?.Sheet is { } last && (!last.IsShared || last.FirstUse < SceneNumber);
        int x = 0, y = 0;
        var sheet = isAlone ? Add(raster.Width, raster.SheetHeight, isShared: false, isEarly) : Reserve(raster.Width, raster.Height, out x, out y, isEarly);
        raster.Write(sheet, x, y);
        // A large picture that was drawn anew leaves its old sheet to nobody.
        if (sprite.Slot?.Sheet is { IsShared: false } old)
            Remove(old);
        sprite.Slot = raster.In(sheet, x, y);
        raster.Dispose();
    }

    /// <summary>The pixels of a large picture go at once. If it is still shown it is painted again.</summary>
    public static void Drop(Sprite sprite)
    {
        if (sprite.Slot is not { Sheet: { IsShared: false } sheet })
        {
            sprite.Slot?.Texture?.Free();
            return;
        }
        Remove(sheet);
        sprite.Slot = null;
    }

    /// <summary>Room for pixels in one of the shared sheets.</summary>
    public static Sheet Reserve(int width, int height, out int x, out int y, bool isEarly = false)
    {
        int scene = isEarly ? SceneNumber + 1 : SceneNumber;
        // Each scene begins a new sheet, so that the old one's can go as a whole.
        foreach (bool wastes in new[] { false, true })
            foreach (var sheet in s_sheets)
                if (sheet.IsShared && sheet.FirstUse == scene && sheet.Reserve(width, height, out x, out y, wastes))
                    return sheet;
        // Before one is begun for a single thing: gaps in those of all scenes, which stay anyway.
        foreach (var sheet in s_sheets)
            if (sheet.IsShared && !isEarly && sheet.LastUse == SceneNumber && sheet.Reserve(width, height, out x, out y, wastes: true))
                return sheet;
        var added = Add(Sheet.SharedWidth, Sheet.SharedHeight, isShared: true, isEarly);
        if (!added.Reserve(width, height, out x, out y))
            throw new InvalidOperationException($"{width} x {height} pixels are too many for a shared sheet");
        return added;
    }

    /// <summary>All pixels are gone; they come back when they are shown.</summary>
    public static void Forget()
    {
        foreach (var sheet in s_sheets)
            sheet.Lose();
        s_sheets.Clear();
        // What is still being drawn may never arrive: the next program starts with an empty queue.
        s_redrawing.Clear();
    }

    /// <summary>Reads changed drawings again.</summary>
    public static void Reread()
    {
        s_drawings.Clear();
        Kit.Forget();
    }

    // On its own, since Redraw is asked in many frames and would pay for what the lambda keeps.
    private static void BeginRedraw(Sprite sprite, float scale)
    {
        s_redrawing[sprite] = Task.Run(() =>
        {
            var raster = Draw(sprite, scale);
            Loop.Post(() =>
            {
                s_redrawing.Remove(sprite);
                Keep(sprite, raster);
            });
        });
    }

    // A small thing that is stretched over the window, like the night behind dialogs, needs no more pixels than the window has.
    // Scenery that a camera comes close to is seen in part: twice the usual pixels are enough.
    public static float Useful(Sprite sprite, float scale)
    {
        float side = MathF.Max(sprite.Body.Width, sprite.Body.Height), window = MathF.Max(Screen.Width, Screen.Height);
        return MathF.Min(scale, side * Camera.UsualScale < window * 0.9f ? window / side : 2 * Camera.UsualScale) * (sprite.Sketch?.Value.Detail ?? 1);
    }

    private static Sheet Add(int width, int height, bool isShared, bool isEarly)
    {
        var sheet = new Sheet(width, height) { IsShared = isShared, FirstUse = isEarly ? SceneNumber + 1 : SceneNumber, LastUse = isEarly ? SceneNumber - 1 : SceneNumber };
        s_sheets.Add(sheet);
        return sheet;
    }

    private static void Remove(Sheet sheet)
    {
        s_sheets.Remove(sheet);
        sheet.Delete();
    }

    private static Rect BodyOf(Sketch sketch) => new((sketch.Body.Left - sketch.Pivot.X) / DrawingUnit, (sketch.Pivot.Y - sketch.Body.Bottom) / DrawingUnit,
        sketch.Body.Width / DrawingUnit, sketch.Body.Height / DrawingUnit);

    // Other games' files of that name don't hide it.
    private static bool IsPackaged(string name, string folder) => !name.Contains('/') && !DataFiles.HasPicture(name, folder) && PictureBook.Has(name);

    private static Sprite Packaged(Variant variant) => new(new Rect(-1, -1, 2, 2), Vector4.Zero, () => PackagePicture(variant));

    private static Sketch PackagePicture(Variant variant)
    {
        var picture = new XElement("pic", new XAttribute("name", variant.Name), new XAttribute("size", PictureSide), new XAttribute("rim", variant.Edge * Edge));
        if (variant.Color != null)
            picture.SetAttributeValue("tint", variant.Color);
        if (variant.Shadow)
            picture.SetAttributeValue("filter", "url(#lift)");
        return new Sketcher(picture, SKMatrix.Identity).Sketches[""] with { Pivot = SKPoint.Empty };
    }

    // lagoon/bucket is a file in a folder or a group in a file.
    private static DrawingFile? Drawing(string name, string folder, out string group)
    {
        group = "";
        if (Open(name, folder) is { } whole)
            return whole;
        int slash = name.LastIndexOf('/');
        if (slash < 0)
            return null;
        group = name[(slash + 1)..];
        return Open(name[..slash], folder);
    }

    private static DrawingFile? Open(string name, string folder)
    {
        if (Assets.File(name, folder, ".svg") is not { } file)
            return null;
        // Only one thread reads it, and only who needs it waits.
        return s_drawings.GetOrAdd(file, static file => new Lazy<DrawingFile>(() => DrawingFile.Read(file))).Value;
    }
}
