namespace Playhouse.Games.Cars;

/// <summary>The property by which a trigger recognizes an object.</summary>
public enum TypeCheck
{
    Tag = 0,
    Name = 1,
    Layer = 2,
}
