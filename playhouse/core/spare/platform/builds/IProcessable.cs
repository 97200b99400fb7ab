namespace Playhouse.Core;

/// <summary>A step that edits the project of a phone build, after it was made and before it is compiled.</summary>
public interface IProcessable
{
    /// <param name="buildPath">The folder of that project.</param>
    void Process(string buildPath);
}
