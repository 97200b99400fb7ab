namespace Playhouse.Games.MagicSchool;

/// <summary>Lets fireworks burst one after the other. Those that are on their way when the magic ends still come.</summary>
public sealed class MenuFireworks : MenuMagicEffect
{
    internal int _effectEnabledNumber = 3;

    /// <summary>Seconds from one to the next.</summary>
    internal Vector2 _minMaxStartDelay;

    internal ParticleEmitter[] _fireworkParticles = [];
    internal readonly SceneEvent FireWorksPlay = new();

    private Vector3[] _places = [];
    private float _startDelay;

    protected override ASignal? Wand => Signals.Get<MagicWandEnableFireworksSignal>();

    protected override void OnStart()
    {
        _places = [.. _fireworkParticles.Select(firework => firework.Transform.Position)];
        base.OnStart();
    }

    public override void InitObject()
    {
        base.InitObject();
        _startDelay = 0;
        // Each once before any comes again, or some part of the picture would often stay dark.
        int[] order = [.. Enumerable.Range(0, _fireworkParticles.Length)];
        Chance.Shuffle(order);
        for (var i = 0; i < _effectEnabledNumber; i++)
        {
            var index = order[i % order.Length];
            _startDelay += Chance.Range(_minMaxStartDelay.X, _minMaxStartDelay.Y);
            Later(() => Burst(index), _startDelay);
        }
    }

    protected override void Hide()
    {
        foreach (var firework in _fireworkParticles)
            firework.SceneObject.Active = false;
    }

    private void Burst(int index)
    {
        var firework = _fireworkParticles[index];
        FireWorksPlay.Raise();
        // It may still burn from the last time.
        firework.SceneObject.Active = false;
        firework.Transform.Position = InView(_places[index]);
        firework.SceneObject.Active = true;
    }
}
