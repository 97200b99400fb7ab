using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

internal static class Connection
{
    /// <summary>Tells whether the internet answers, as a rule later. Where nobody can be asked, it counts as there.</summary>
    public static void Check(Action<bool> answered)
    {
        if (LinkScreen.CanProbe && InternetChecker.Instance is { } checker)
            checker.CheckConnection(answered);
        else
            answered(true);
    }
}
