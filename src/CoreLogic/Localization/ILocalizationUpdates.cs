namespace Movra.Logic;

/// <summary>Where a newer file of the framework's texts comes from; set by the layer that can download.</summary>
public interface ILocalizationUpdates
{
    /// <summary>Starts a download when one is due.</summary>
    void DownloadLocalizationFile();

    /// <summary>The version of the file downloaded last, 0 without one.</summary>
    int DownloadedVersion { get; }

    /// <summary>That file's bytes, nothing while it is being written.</summary>
    byte[]? GetLocalizationFileBytes();
}
