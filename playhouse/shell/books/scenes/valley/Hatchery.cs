using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>As the child comes back from a book, whoever was named there hatches, and all who live in the valley are glad.</summary>
internal sealed class Hatchery : Component
{
    internal Hatching[] _friends = [];
    internal Narrator _narrator = null!;

    /// <summary>Rests meanwhile.</summary>
    internal Component _hint = null!;

    /// <summary>Seconds for which the child looks around first.</summary>
    private const float FirstPause = 0.7f;

    /// <summary>Seconds between two who hatch.</summary>
    private const float Pause = 0.9f;

    /// <summary>Seconds in which the last one greets.</summary>
    private const float HelloSeconds = 1.6f;

    protected override void OnStart()
    {
        var newcomers = Array.FindAll(_friends, static friend => friend.IsDue);
        foreach (var friend in newcomers)
            friend.StayIn();
        if (newcomers.Length == 0)
            return;
        _hint.Enabled = false;
        StartCoroutine(HatchAll(newcomers));
    }

    private IEnumerator<Wait> HatchAll(Hatching[] newcomers)
    {
        yield return Wait.While(static () => Scenes.AreHidden);
        yield return Wait.Seconds(FirstPause);
        foreach (var friend in newcomers)
        {
            StartCoroutine(friend.Hatch());
            yield return Wait.Seconds(Pause);
        }
        yield return Wait.Seconds(EggAnimations.HatchSeconds - Pause + HelloSeconds);
        _narrator.SayNext(SpeechType.Ending);
        SceneObject.Add("Confetti", at: (0, 6), Bursts.Confetti());
        foreach (var friend in _friends)
            friend.Cheer();
        _hint.Enabled = true;
    }
}
