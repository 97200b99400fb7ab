namespace Stage;

// When particles come, and how many.
public partial class ParticleEmitter
{
    // Where it stood when it last made some; null right after the beginning.
    private Vector3? _lastPlace;

    // Of the present loop; below 0 until the first particle may come.
    private float _time;
    private bool _isBurstDue;

    // How much of the next particle is there already.
    private float _due;

    /// <summary>False makes no more, while the time of the effect goes on.</summary>
    public bool Emits { get; set; } = true;

    /// <summary>How many particles come at once at the beginning, and again with each loop.</summary>
    public int Burst { get; set; }

    /// <summary>How many particles come in a second.</summary>
    public float Rate { get; set; }

    /// <summary>How many particles come for each unit that the emitter moves in the world.</summary>
    public float RatePerUnit { get; set; }

    /// <summary>Multiplies both rates.</summary>
    public float RateFactor { get; set; } = 1;

    /// <summary>Seconds for which it makes particles.</summary>
    public float Duration { get; set; } = 1;

    /// <summary>Seconds before the first one comes.</summary>
    public float StartDelay { get; set; }

    /// <summary>Makes so many now, whether it plays or not.</summary>
    public void Emit(int count) => EmitAt(Transform.Position, count);

    /// <summary>As if it stood at this place of the world, such as that of a particle of another emitter.</summary>
    public void EmitAt(Vector3 place, int count)
    {
        _hasPlayed = true;
        for (; count > 0; count--)
            Make(place - Transform.Position, 0);
    }

    private void BeginEmission()
    {
        _time = -StartDelay;
        _isBurstDue = true;
        _lastPlace = null;
        // The first comes half a step after the beginning, so that a duration holds exactly as many as it should.
        _due = 0.5f;
    }

    private void MakeDue(float seconds)
    {
        var place = Transform.Position;
        var back = (_lastPlace ?? place) - place;
        _lastPlace = place;
        _time += seconds;
        if (_time <= 0 || seconds <= 0)
            return;

        if (_isBurstDue && Emits)
            Emit(Burst);
        _isBurstDue = false;
        MakeRow((Rate * MathF.Min(seconds, _time) + RatePerUnit * back.Length) * RateFactor, back, seconds);

        if (_time < Duration)
            return;
        _isEmitting = _isBurstDue = Loops;
        _time = Duration > 0 ? _time % Duration : 0;
    }

    /// <summary>Spreads them evenly over the frame, and over the way that the emitter went in it.</summary>
    private void MakeRow(float amount, Vector3 back, float seconds)
    {
        if (!Emits || !(amount > 0))
            return;
        var before = _due;
        _due += amount;
        var count = Math.Min((int)_due, MaxCount);
        for (var i = 1; i <= count; i++)
        {
            var ago = 1 - (i - before) / amount;
            Make(InWorld ? back * ago : Vector3.Zero, seconds * ago);
        }
        _due %= 1;
    }
}
