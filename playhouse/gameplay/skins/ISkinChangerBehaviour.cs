namespace Playhouse.Gameplay;

/// <summary>Puts a part of a look into its slot. A missing slot or part leaves everything as it is.</summary>
public interface ISkinChangerBehaviour
{
    void ChangeSkin(ISlotBehaviour? slot, ISkinPartBehaviour? skinPart);
}
