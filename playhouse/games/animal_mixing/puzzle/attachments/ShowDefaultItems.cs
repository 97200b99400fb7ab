namespace Playhouse.Games.AnimalMixing;

/// <summary>Brings back the parts of the figure that attachments have hidden.</summary>
internal sealed class ShowDefaultItems : Component
{
    internal SceneObject[] showableObjects = [];

    public void ResetObjects() => Array.ForEach(showableObjects, static part => part.Active = true);
}
