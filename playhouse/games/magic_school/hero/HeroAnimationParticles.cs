namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Dust, hearts and splinters about the raccoon. When its answer to an element ends, panel and cupboard can be touched again.
/// </summary>
public sealed class HeroAnimationParticles : Component
{
    /// <summary>Surrounds the raccoon for as long as magic makes it fly.</summary>
    internal SceneObject _magicParticles = null!;

    /// <summary>Switches itself off.</summary>
    internal SceneObject _burstForRacoon = null!;
    internal ParticleEmitter _heartParticles = null!;
    internal ParticleEmitter[] _iceParticles = [];

    private MSScenesManager _scenesManager = null!;
    private BaseElement? _selectedBaseElement;

    protected override void OnStart()
    {
        _scenesManager = MSScenesManager.instance!;
        ListenUntilDestroyed(_scenesManager.LoadSceneCompleted, SetMenuParticlesState);
        ListenUntilDestroyed(Signals.Get<HeroAnimationParametrsSignal>(), GetSelectedElement);
        ListenUntilDestroyed(Signals.Get<HeroAnimationEndSignal>(), OnAnimationsComplete);
        ListenUntilDestroyed(Signals.Get<HeroEnableMagicParticlesSignal>(), EnableMagicParticles);
        ListenUntilDestroyed(Signals.Get<HeroPlayIceParticlesSignal>(), PlayIceParticles);
    }

    public void GetSelectedElement(ScrollPanelelements record, BaseElement element) => _selectedBaseElement = element;

    public void OnAnimationsComplete()
    {
        if (ScrollMenuDragManager.instance is { } panel)
            panel.canDrag = panel.canShowPanel = true;
        Signals.Get<ToggleCupboardSignal>().Dispatch(true);
        _magicParticles.Get<ParticleEmitter>()?.Stop();
        if (_selectedBaseElement.Alive() is { } element && element.GetGameName() != nameof(GameType.Food))
            _burstForRacoon.Active = true;
    }

    public void EnableMagicParticles()
    {
        _magicParticles.Active = true;
        // The last of the magic before may still be seen.
        _magicParticles.Get<ParticleEmitter>()?.Play();
    }

    public void PlayIceParticles()
    {
        foreach (var ice in _iceParticles)
            ice.Play();
    }

    public void PlayHeartParticles() => _heartParticles.Play();

    /// <summary>The hall alone has hearts and ice.</summary>
    public void SetMenuParticlesState()
    {
        var isInHall = _scenesManager.CurrentSceneName == SceneName.Menu;
        _heartParticles.SceneObject.Active = isInHall;
        foreach (var ice in _iceParticles)
            ice.SceneObject.Active = isInHall;
        _magicParticles.Active = _burstForRacoon.Active = false;
    }
}
