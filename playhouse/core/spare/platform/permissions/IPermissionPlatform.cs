namespace Playhouse.Core;

/// <summary>What permissions need of the system.</summary>
internal interface IPermissionPlatform
{
    bool IsGranted(string permission);

    /// <summary>Shows the system's own prompt.</summary>
    void Ask(string permission);

    /// <summary>False when the system shows its prompt no more.</summary>
    bool MayAskAgain(string permission);

    /// <summary>Done when its button, the only way out, was pressed.</summary>
    Task ShowDialog(string title, string message, string button);

    /// <summary>The app's own page in the system's settings.</summary>
    void OpenSettings();
}
