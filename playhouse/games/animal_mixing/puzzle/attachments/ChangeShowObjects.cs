namespace Playhouse.Games.AnimalMixing;

/// <summary>Shows and hides parts of the figure when its attachment is mounted. Being displaced undoes nothing.</summary>
internal sealed class ChangeShowObjects : Component
{
    internal SceneObject[] showableObject = [];
    internal SceneObject[] hidableObjects = [];

    public void ChangeObjects()
    {
        Array.ForEach(showableObject, static part => part.Active = true);
        Array.ForEach(hidableObjects, static part => part.Active = false);
    }

    /// <summary>Hides what was shown. What was hidden comes back by <see cref="ShowDefaultItems"/>.</summary>
    public void ResetObjects() => Array.ForEach(showableObject, static part => part.Active = false);
}
