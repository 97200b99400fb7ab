using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>A place for one book that the scene has chosen, with the button that opens it.</summary>
public class BaseMbtItemContainer : Component
{
    internal int _projectId;
    internal MiniGamesType _miniGamesType;
    internal Button _button = null!;

    public int ProjectId => _projectId;

    public MiniGamesType MiniGamesType => _miniGamesType;

    public Button Button => _button;
}
