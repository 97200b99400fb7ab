/*
 * Hands taps on to the listeners of onClick, and plays single moves only if the current state is
 * tagged Idle. SwitchWaiterAnimation starts and stops a coroutine that tries a look about every
 * WaitingPeriod seconds.
 */
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>The driver answers taps, and looks about while he waits, both only from states with the tag "Idle".</summary>
public sealed class HeroTap : Component, IPointerClick
{
    internal Animator _animator = null!;
    internal readonly SceneEvent onClick = new();

    private const float WaitingPeriod = 6.5f;

    private Coroutine? _lookingAbout;

    protected override void OnWake() => _animator = Get<Animator>()!;

    public void OnPointerClick(PointerEvent pointer) => onClick.Raise();

    public void Play(string state)
    {
        if (_animator.Current.StateTag == "Idle")
            _animator.Play(state);
    }

    public void PlayAnimation() => Play("No");

    public void PlayRandom() => Play(Chance.Half() ? "Jump" : "Laughing");

    public void SwitchWaiterAnimation(bool on)
    {
        // Switching on twice keeps the one loop, and nothing starts while the object is inactive
        // in the tree.
        if (!on)
            _lookingAbout?.Stop();
        else if (_lookingAbout is not { IsRunning: true } && SceneObject.ActiveInTree)
            _lookingAbout = StartCoroutine(LookAbout());
    }

    private IEnumerator<Wait> LookAbout()
    {
        while (true)
        {
            // If he is busy, this try is dropped, and the next comes only after the full wait.
            Play(Chance.Half() ? "LookUp" : ScreenController.instance?.ScreenType == ScreenType.Type4x3 ? "LookUp4x3" : "LookUp3");
            yield return Wait.Seconds(WaitingPeriod);
        }
    }
}
