namespace Playhouse.Shell;

/// <summary>The books that this version brings.</summary>
public sealed class NewProjectsConfigurator : Component
{
    internal int[] _newProjectIds = [];

    public bool IsNew(int id) => _newProjectIds.Contains(id);
}
