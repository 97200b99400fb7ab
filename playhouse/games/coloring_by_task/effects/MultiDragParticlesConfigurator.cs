using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Has particles follow each finger that the <see cref="EffectsChannel"/> names.</summary>
internal sealed class MultiDragParticlesConfigurator : Component, IResettableBehaviour
{
    internal IPooler<ParticleEmitter> _pool = null!;

    /// <summary>Lets the trail of a short tap be seen.</summary>
    internal bool _withTap;

    /// <summary>Seconds for which the trail of a tap goes on after the finger was lifted.</summary>
    internal float _delayHide = 0.1f;

    /// <summary>Turns a pixel of the screen into a place for the trail.</summary>
    internal IValueTransferer<Vector2, Vector2> _valueTransferer = null!;
    internal IFilterBehaviour? _filterBehaviour;
    internal readonly SceneEvent<SceneObject> _objectSpawned = new();

    /// <summary>The trails, by the numbers of their fingers.</summary>
    private readonly Dictionary<int, (IParticleConfigurable Trail, PointerEvent Pointer)> _configurables = [];

    private static EffectsChannel Channel => Bus.GetChannel<EffectsChannel>();

    protected override void OnEnable()
    {
        ListenUntilDisabled(Channel.GetSignal<EffectsChannel.AddParticlesEventDataSignal>(), AddEventData);
        ListenUntilDisabled(Channel.GetSignal<EffectsChannel.RemoveParticlesEventDataSignal>(), RemoveEventData);
    }

    protected override void OnFrame() => UpdateParticlesPosition();

    protected override void OnDisable() => ResetToDefault();

    public void AddEventData(PointerEvent pointer) => AddFollowingPointer(pointer).Forget();

    public void RemoveEventData(PointerEvent pointer) => RemoveFollowingPointer(pointer).Forget();

    public bool CanShowParticles() => _filterBehaviour.Permits();

    public void UpdateParticlesPosition()
    {
        if (_configurables.Count == 0 || !CanShowParticles())
            return;
        foreach (var (trail, pointer) in _configurables.Values)
            trail.SetPosition(_valueTransferer.Transfer(pointer.Position));
    }

    /// <summary>Ends all trails.</summary>
    public void ResetToDefault()
    {
        foreach (var (trail, _) in _configurables.Values)
            End(trail);
        _configurables.Clear();
    }

    private async Task AddFollowingPointer(PointerEvent pointer)
    {
        if (!CanShowParticles())
            return;
        if (_configurables.TryGetValue(pointer.Finger, out var former))
        {
            if (former.Pointer == pointer)
                return;
            // The filter was closed when that finger was lifted.
            _configurables.Remove(pointer.Finger);
            End(former.Trail);
        }

        var particles = await _pool.Get();
        if (IsGone || particles == null)
            return;
        _objectSpawned.Raise(particles.SceneObject);
        var trail = particles.Get<IParticleConfigurable>()!;
        trail.SetPosition(_valueTransferer.Transfer(pointer.Position));
        trail.EnableEmissions();
        _configurables[pointer.Finger] = (trail, pointer);
    }

    private async Task RemoveFollowingPointer(PointerEvent pointer)
    {
        if (!CanShowParticles() || !_configurables.Remove(pointer.Finger, out var followed))
            return;
        if (_withTap)
            await Wait.Seconds(_delayHide);
        if (!IsGone)
            End(followed.Trail);
    }

    private void End(IParticleConfigurable trail)
    {
        if (trail.Get() is not { } particles)
            return;
        trail.DisableEmissions();
        _pool.Return(particles);
    }
}
