namespace Playhouse.Games.Planes;

/// <summary>A complete rocket puffs, those who live in it wave again and again, and it hops and toots when it is touched.</summary>
internal sealed class LivelyRocket : Component
{
    internal MainRocket _rocket = null!;
    internal SoundClip _toot = null!;

    /// <summary>The trigger of each part's animator for what it does when it is glad.</summary>
    public const string Waves = "Waves";

    /// <summary>Seconds between two waves.</summary>
    private const float Pause = 1.9f;

    private const float HopHeight = 0.7f;

    private bool _isLively;
    private Tween? _hop;

    protected override void OnFrame()
    {
        if (_isLively == _rocket.IsComplete)
            return;
        _isLively = _rocket.IsComplete;
        CancelDelays();
        if (_isLively)
            Delay(Wave, 0.1f, Pause);
        foreach (var puffs in SceneObject.GetAllBelow<ParticleEmitter>())
            if (_isLively)
                puffs.Play();
            else
                puffs.Stop();
    }

    protected override void OnDisable()
    {
        _isLively = false;
        _hop?.Finish();
    }

    /// <summary>Hops and toots for a finger on one of its parts.</summary>
    public void Answer()
    {
        if (!_isLively)
            return;
        _hop?.Finish();
        _hop = Transform.Punch((0, HopHeight), 0.8f, swings: 5, elasticity: 0);
        _toot.PlayOnce(pitch: Chance.Range(1.1f, 1.5f));
    }

    /// <summary>Lets all who live in a rocket wave.</summary>
    public static void LetWave(SceneObject rocket)
    {
        foreach (var animator in rocket.GetAllBelow<Animator>())
            animator.Set(Waves);
    }

    private void Wave() => LetWave(SceneObject);
}
