namespace Utils.Streaming;

/// <summary>A sprite whose pixels can be exchanged.</summary>
public sealed class SpriteCache
{
    private const float PixelsPerUnit = 100;

    public SpriteCache(byte[] bytes, int width, int height, StreamingFormat format)
    {
        texture = new Texture(width, height);
        Invalidate(bytes, format);
        sprite = new Sprite(texture, new Rect(0, 0, width, height), new Vector2(0.5f), PixelsPerUnit);
    }

    public Texture texture { get; }

    public Sprite sprite { get; }

    public void Invalidate(byte[] bytes, StreamingFormat format)
    {
        switch (format)
        {
            case StreamingFormat.Raw:
                // The file has the opacity first, textures have it last.
                var pixels = texture.Pixels;
                for (int i = 0; i < pixels.Length; i += 4)
                    (pixels[i], pixels[i + 1], pixels[i + 2], pixels[i + 3]) = (bytes[i + 1], bytes[i + 2], bytes[i + 3], bytes[i]);
                texture.Upload();
                break;
            case StreamingFormat.Tga:
                TGALoader.LoadTGA(bytes, texture);
                break;
            case StreamingFormat.Png when !texture.Decode(bytes):
                throw new FormatException("This is no picture");
        }
    }
}

/// <summary>Textures that are filled again and again.</summary>
public sealed class StreamingSpritesPool
{
    private readonly Queue<SpriteCache> _spriteCache = [];

    public SpriteCache Get(byte[] bytes, int w, int h, StreamingFormat format)
    {
        if (!_spriteCache.TryDequeue(out var cache))
            return new SpriteCache(bytes, w, h, format);
        cache.Invalidate(bytes, format);
        return cache;
    }

    public void Return(SpriteCache cache) => _spriteCache.Enqueue(cache);
}
