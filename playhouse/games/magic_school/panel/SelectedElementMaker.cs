using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>Carries an element from the panel to the raccoon.</summary>
public sealed class SelectedElementMaker : SoleComponent<SelectedElementMaker>
{
    internal ScrollPanelelements[] scrollPanelelements = [];

    protected override void OnWake() => Publish();
}
