namespace Playhouse.Shell;

/// <summary>Stands in for the promoted apps until they are here: it asks for patience, and tells when they don't come.</summary>
public sealed class MoreAppsNote : Component
{
    /// <summary>Seconds after which, with a connection, the apps are here or won't come.</summary>
    private const float LongestWait = 10;

    internal LocalizedLabel _text = null!;
    internal SceneObject _waitingText = null!;
    internal SceneObject _failureText = null!;

    protected override void OnEnable() => StartCoroutine(Look());

    private IEnumerator<Wait> Look()
    {
        Say("more-apps-wait", isOver: false);
        bool? isConnected = null;
        InternetChecker.Instance?.CheckConnection(answer => isConnected = answer);
        yield return Wait.Until(() => isConnected != null);
        if (isConnected == true)
            yield return Wait.RealSeconds(LongestWait);
        Say(isConnected == true ? "more-apps-later" : "more-apps-none", isOver: true);
    }

    private void Say(string term, bool isOver)
    {
        _text.Term = term;
        (_waitingText.Active, _failureText.Active) = (!isOver, isOver);
    }
}
