namespace Playhouse.Games.Garage;

/// <summary>A part of the garage in which one thing is done to the vehicle. Its object's name is what events call it.</summary>
public abstract class DepartmentBase : Component
{
    /// <summary>Seen only while the child is here.</summary>
    internal SceneObject[] departMentObjects = [];

    public virtual void ActivateObjects() => SetActive(true);

    public virtual void DeactivateObjects() => SetActive(false);

    /// <summary>Readies the vehicle for what is done here, as the child comes in.</summary>
    public virtual void PrepareCar() { }

    public virtual void PopUp() { }

    public virtual void PopIn() { }

    public SceneObject? GetObjectFromPool(string name)
    {
        if (departMentObjects.Length == 0)
            Log.Info("There are no scene objects in departmentObjects!");
        return Array.Find(departMentObjects, thing => thing.Name == name);
    }

    private void SetActive(bool active)
    {
        foreach (var thing in departMentObjects)
            thing.Active = active;
    }
}
