namespace Playhouse.Games.MagicSchool;

/// <summary>Brings the raccoon back for the celebration, beside its food, where it rejoices until the next flight.</summary>
internal sealed class CelebrationEntrance : Component, IPointerDown
{
    private const float Pause = 0.5f;
    private const float WaySeconds = 1.3f;
    private const float LeavingSeconds = 0.8f;

    /// <summary>From one cheer to the next, in seconds.</summary>
    private const float Rest = 3.4f;

    private static readonly NameId Cheer = "Cheer";

    /// <summary>At the height at which it waits: the camera, which follows it, keeps still.</summary>
    private static readonly Vector3 _place = (-4.7f, 0.4f);
    private static readonly Vector3 _away = (15, 3);

    internal Animator _animator = null!;

    private Coroutine? _party;

    protected override void OnStart()
    {
        var flight = FlightEvents.instance!;
        flight.GameCompleted.Add(() => Delay(Come, Pause));
        flight.ShowFoodScreen.Add(FlyOff);
        flight.ResetGame.Add(GoBack);
    }

    public void OnPointerDown(PointerEvent pointer)
    {
        if (_party is { IsRunning: true })
            Rejoice();
    }

    private void Come()
    {
        Transform.MoveTo(_place, WaySeconds).Ease(Ease.OutSine);
        _party = StartCoroutine(KeepRejoicing());
    }

    private IEnumerator<Wait> KeepRejoicing()
    {
        yield return Wait.Seconds(WaySeconds * 0.8f);
        Rejoice();
        while (true)
        {
            yield return Wait.Seconds(Rest);
            _animator.Set(Cheer);
        }
    }

    private void Rejoice()
    {
        HeroVoice.Of(HeroSoundType.Flight_Fun).Sound.Play();
        _animator.Set(Cheer);
    }

    private void FlyOff()
    {
        EndParty();
        Transform.MoveTo(_away, LeavingSeconds).Ease(Ease.InSine);
    }

    /// <summary>To where it waits for the next flight.</summary>
    private void GoBack()
    {
        EndParty();
        HeroMovementController.instance!.SetInitialPosition();
    }

    private void EndParty()
    {
        _party?.Stop();
        Tweens.Kill(Transform);
    }
}
