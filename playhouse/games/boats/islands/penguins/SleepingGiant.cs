namespace Playhouse.Games.Boats;

/// <summary>A face in the ice that sleeps until it is woken: then it is surprised, laughs, and falls asleep again.</summary>
public sealed class SleepingGiant : Component
{
    internal Figure _face = null!;
    internal SoundSource _voice = null!;

    private const float SurpriseSeconds = 1;
    private const float LaughSeconds = 0.6f;
    private const int Laughs = 4;

    /// <summary>How far eyes and mouth stretch with each laugh.</summary>
    private static readonly Vector3 _stretch = (0.12f, 0.3f, 0);

    public bool IsAwake { get; private set; }

    public void WakeUp()
    {
        StopRoutines();
        IsAwake = true;
        StartRoutine(Laugh());
    }

    public void FallAsleep()
    {
        StopRoutines();
        IsAwake = false;
        Look("eyes.asleep", "mouth.none");
    }

    private IEnumerator<Wait> Laugh()
    {
        Look("eyes.open", "mouth.open");
        Stretch("eyes.open");
        yield return Wait.Seconds(SurpriseSeconds);
        Look("eyes.laugh", "mouth.open");
        for (var i = 0; i < Laughs; i++)
        {
            _voice.Play();
            Stretch("eyes.laugh");
            Stretch("mouth.open");
            yield return Wait.Seconds(LaughSeconds);
        }
        FallAsleep();
    }

    private void Look(string eyes, string mouth)
    {
        _face.Show(eyes);
        _face.Show(mouth);
    }

    private void Stretch(string part) => _face.Part(part).Transform.PunchScale(_stretch, LaughSeconds, swings: 2, elasticity: 1);
}
