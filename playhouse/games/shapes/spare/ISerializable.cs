namespace Playhouse.Games.Shapes;

/// <summary>Writes itself as a row of values, and reads itself from one.</summary>
public interface ISerializable
{
    bool Serialize(IWriter buffer);

    bool Deserialize(IReader buffer);
}
