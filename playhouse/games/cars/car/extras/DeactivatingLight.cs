/*
 * Scene events set the resting state, and a touch plays a coroutine that blinks around it. Both
 * paths stop a running flash first, so one at most drives the lights.
 */
namespace Playhouse.Games.Cars;

/// <summary>Lights that are on in races alone. They flash when their object is touched.</summary>
public sealed class DeactivatingLight : Component, IPointerDown
{
    internal SceneObject? _lights;

    private const int Flashes = 2;
    private const float FlashSeconds = 0.22f;

    private bool _isOn;
    private Coroutine? _flashing;

    protected override void OnWake()
    {
        ListenUntilDestroyed(ScenesManager.OnGarageLoaded, SwitchOff);
        ListenUntilDestroyed(ScenesManager.OnTrackLoaded, SwitchOn);
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        Get<SoundSource>()?.Play();
        _flashing?.Stop();
        _flashing = StartCoroutine(Flash());
    }

    private void SwitchOn() => Switch(true);

    private void SwitchOff() => Switch(false);

    private void Switch(bool isOn)
    {
        _flashing?.Stop();
        // Flash reads this at each step, so it must hold the resting state, not what a blink
        // shows.
        _isOn = isOn;
        _lights?.Active = isOn;
    }

    private IEnumerator<Wait> Flash()
    {
        var pause = Wait.Seconds(FlashSeconds);
        for (var i = 0; i < Flashes; i++)
        {
            // Starts with the opposite state, so that a touch shows whether the lights rest on or
            // off, and ends on the resting one after 4 pauses, 0.88 seconds.
            _lights?.Active = !_isOn;
            yield return pause;
            _lights?.Active = _isOn;
            yield return pause;
        }
    }
}
