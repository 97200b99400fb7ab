namespace Stage;

/// <summary>Plays a row of pictures on the sprite or interface image of the same object.</summary>
public sealed class SpriteAnimation : Component
{
    private float _time;

    /// <summary>Null shows nothing in its turn.</summary>
    public IReadOnlyList<Sprite?> Sprites { get; set; } = [];

    /// <summary>Pictures a second.</summary>
    public float FrameRate { get; set; } = 12;

    public bool Loops { get; set; } = true;

    /// <summary>Begins whenever the object is activated.</summary>
    public bool PlayOnEnable { get; set; } = true;

    public bool IsPlaying { get; private set; }

    /// <summary>After the last picture has had its time; never for a series that loops.</summary>
    public SceneEvent Finished { get; init; } = new();

    /// <summary>From the first picture.</summary>
    public void Play()
    {
        _time = 0;
        IsPlaying = Sprites.Count > 0;
        Show();
    }

    /// <summary>Leaves the present picture standing.</summary>
    public void Stop() => IsPlaying = false;

    protected internal override void OnEnable()
    {
        if (PlayOnEnable)
            Play();
    }

    protected internal override void OnFrame()
    {
        if (!IsPlaying || Sprites.Count == 0)
            return;
        _time += Clock.FrameTime * FrameRate;
        if (_time >= Sprites.Count)
        {
            if (!Loops)
            {
                IsPlaying = false;
                Finished.Raise();
                return;
            }
            _time %= Sprites.Count;
        }
        Show();
    }

    private void Show()
    {
        if (IsPlaying && Get<ISpriteHolder>() is { } holder)
            holder.Sprite = Sprites[(int)_time];
    }
}
