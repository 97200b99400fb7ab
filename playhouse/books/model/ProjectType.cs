namespace Playhouse.Books;

public enum ProjectType
{
    TwoD,

    /// <summary>A book that lies on a table.</summary>
    ThreeD,
}
