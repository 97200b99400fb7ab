/*
 * Builds the offline notice and the question before leaving: each method makes a form, frames it,
 * ties its buttons to the form's own methods and answers its scene object.
 */
using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

internal static class AlertPopups
{
    public static SceneObject ConnectionAlert()
    {
        var alert = new ConnectionAlertPopup();
        alert.Frame("offline-title", AlertPanels.NoticeSize).AddNotice("offline", "sleeping-cloud").Calls(alert.Hide);
        return alert.SceneObject;
    }

    public static SceneObject Exit()
    {
        var exit = new ExitPopup();
        var (quit, stay) = exit.Frame("exit-title", AlertPanels.ExitSize).AddExit();
        quit.Calls(exit.Quit);
        stay.Calls(exit.Hide);
        return exit.SceneObject;
    }
}
