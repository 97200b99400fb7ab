namespace Playhouse.Games.ColoringByTask;

/// <summary>Knows under which name it is remembered that a picture has been painted.</summary>
internal interface IPaintIdHolder
{
    string GetName();
}
