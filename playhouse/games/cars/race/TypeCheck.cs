namespace Playhouse.Games.Cars;

/// <summary>By what a trigger tells things apart.</summary>
public enum TypeCheck
{
    Tag = 0,
    Name = 1,
    Layer = 2,
}
