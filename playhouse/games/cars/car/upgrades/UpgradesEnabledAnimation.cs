using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Wakes the moving parts of an upgrade for a race. In the garage they rest.</summary>
public sealed class UpgradesEnabledAnimation : Component
{
    internal SceneObject?[] particles = [];
    internal Animator? anim;
    internal TrailRenderer? trail;
    internal SceneObject?[] sceneObjects = [];

    /// <summary>The animator stops at the finish too; otherwise only the sounds end there.</summary>
    internal bool _disableAnim;

    private Sound? _soundComponent;
    private bool _canPlay;

    protected override void OnEnable()
    {
        ListenUntilDisabled(EndOfRace.DisableComponents, DisableSound);
        ListenUntilDisabled(ScenesManager.OnTrackLoaded, Begin);
        ListenUntilDisabled(ScenesManager.OnGarageLoad, Rest);
    }

    protected override void OnStart()
    {
        Rest();
        _soundComponent = Get<Sound>();
        _canPlay = _soundComponent != null;
    }

    public void SetEnabledObjects(bool isOn)
    {
        Switch(particles, isOn);
        anim?.Reset();
        anim?.Enabled = isOn;
        trail?.Enabled = isOn;
        Switch(sceneObjects, isOn);
    }

    /// <summary>Ends its sounds until the next race.</summary>
    public void DisableSound()
    {
        _canPlay = false;
        if (_disableAnim)
            anim?.SwitchOff();
    }

    /// <summary>Called by the upgrade's clips.</summary>
    public void PlayAnimationSound(int idSound)
    {
        if (_canPlay)
            _soundComponent!.PlaySoundClip(idSound);
    }

    private void Begin()
    {
        _canPlay = _soundComponent != null;
        SetEnabledObjects(true);
    }

    private void Rest() => SetEnabledObjects(false);

    private static void Switch(SceneObject?[] things, bool isOn)
    {
        foreach (var thing in things)
            thing.Alive()?.Active = isOn;
    }
}
