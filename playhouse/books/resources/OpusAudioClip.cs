namespace Playhouse.Books;

/// <summary>The sound of an Opus file: decoded as a whole up to a length of five seconds, and beyond that while it plays.</summary>
public sealed class OpusAudioClip : IResourceLoader
{
    private readonly string _path;
    private Task<SoundClip>? _opened;
    private SoundClip? _clip;

    /// <summary>A worker opens the file.</summary>
    public OpusAudioClip(string path)
    {
        _path = path;
        _opened = Task.Run(() => SoundFile.Read(Path.GetFileNameWithoutExtension(path), File.ReadAllBytes(path)));
    }

    /// <summary>The first to ask waits for it. Null, and a line in the log, when the file can't be opened.</summary>
    public SoundClip? audioClip
    {
        get
        {
            if (_opened is not { } opened)
                return _clip;
            _opened = null;
            try
            {
                _clip = opened.GetAwaiter().GetResult();
            }
            catch (Exception error)
            {
                // Whatever is in the file costs only those who want it.
                Log.Error($"{_path} can't be read: {error.Message}");
            }
            return _clip;
        }
    }

    public void Unload() => (_opened, _clip) = (null, null);

    bool IResourceLoader.IsReady() => true;

    object? IResourceLoader.Take() => audioClip;
}
