using Playhouse.Shell;

namespace Playhouse.Games.Garage;

/// <summary>
/// Says what can be done in each department, the first time that the child comes in. It lets the belt and all that lands on the
/// platforms be heard first.
/// </summary>
internal sealed class GarageVoice : Component
{
    internal Narrator _narrator = null!;
    internal GarageNavigation _navigation = null!;
    internal string[] _lines = [];

    private readonly HashSet<int> _said = [];

    protected override void OnFrame()
    {
        if (GlobalSceneManager.IsChangingScenes || _navigation.IsMoving)
            return;
        var department = _navigation.CurrentDepartmentIndex;
        if (department < _lines.Length && _said.Add(department))
            _narrator.SayNext(Content.Sound(_lines[department]));
    }
}
