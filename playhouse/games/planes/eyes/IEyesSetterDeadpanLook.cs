namespace Playhouse.Games.Planes;

/// <summary>Eyes that can be told to look straight ahead again.</summary>
public interface IEyesSetterDeadpanLook
{
    void SetDeadpanLook();
}
