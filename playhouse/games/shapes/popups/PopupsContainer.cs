using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Seam. The popups that the back key closes, the topmost last.</summary>
public sealed class PopupsContainer : SoleComponent<PopupsContainer>
{
    public static bool HideActive() => false;

    protected override void OnWake() => PublishIfFirst();
}
