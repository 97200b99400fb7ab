namespace Stage;

/// <summary>Plays a row of pictures on the sprite or interface image of the same object.</summary>
public sealed class PictureSeries : Component
{
    private float _time;

    /// <summary>Null shows nothing in its turn.</summary>
    public IReadOnlyList<Sprite?> Pictures { get; set; } = [];

    /// <summary>Pictures a second.</summary>
    public float Rate { get; set; } = 12;

    public bool Loops { get; set; } = true;

    /// <summary>Begins whenever the object is activated.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    public bool IsPlaying { get; private set; }

    /// <summary>After the last picture has had its time; never for a series that loops.</summary>
    public SceneEvent Finished { get; init; } = new();

    /// <summary>From the first picture.</summary>
    public void Play()
    {
        _time = 0;
        IsPlaying = Pictures.Count > 0;
        Show();
    }

    /// <summary>Leaves the present picture standing.</summary>
    public void Stop() => IsPlaying = false;

    protected internal override void OnEnable()
    {
        if (PlaysAtOnce)
            Play();
    }

    protected internal override void OnFrame()
    {
        if (!IsPlaying || Pictures.Count == 0)
            return;
        _time += Clock.FrameTime * Rate;
        if (_time >= Pictures.Count)
        {
            if (!Loops)
            {
                IsPlaying = false;
                Finished.Raise();
                return;
            }
            _time %= Pictures.Count;
        }
        Show();
    }

    private void Show()
    {
        if (IsPlaying && Get<ISpriteHolder>() is { } holder)
            holder.Sprite = Pictures[(int)_time];
    }
}
