namespace Playhouse.Games.Planes;

/// <summary>A complete rocket puffs, and those who live in it wave again and again.</summary>
internal sealed class LivelyRocket : Component
{
    internal MainRocket _rocket = null!;

    /// <summary>What each part does when it is glad.</summary>
    public const string Waves = "Waves";

    /// <summary>Seconds between two waves.</summary>
    private const float Pause = 1.9f;

    private bool _isLively;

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

    private void Wave()
    {
        foreach (var animator in SceneObject.GetAllBelow<Animator>())
            animator.Set(Waves);
    }
}
