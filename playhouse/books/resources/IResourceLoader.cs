namespace Playhouse.Books;

/// <summary>Brings what one file of a book holds.</summary>
internal interface IResourceLoader
{
    /// <summary>To be asked in each frame.</summary>
    bool IsReady();

    /// <summary>Hands over what was loaded, once it is ready. Null, and a line in the log, when the file is missing or damaged.</summary>
    object? Take();

    /// <summary>Ends the load, or lets go of what it has brought.</summary>
    void Unload();
}
