using System.Collections.Concurrent;

namespace Stage;

/// <summary>
/// Textures to which nothing refers any more, neither a pack nor a sprite that someone shows or keeps. The collector finds
/// them on its own thread; their memory on the graphics card is given back on the game's.
/// </summary>
internal sealed class TextureReleaseQueue
{
    private readonly ConcurrentQueue<Texture> _unused = new();

    public void Add(Texture texture) => _unused.Enqueue(texture);

    public void Release()
    {
        while (_unused.TryDequeue(out var texture))
            texture.Release();
    }
}
