namespace Movra.Saves;

/// <summary>Keeps texts under file names.</summary>
public interface IStringSaver
{
    bool Save(string text, string fileName);
    string Load(string fileName);
    bool Delete(string fileName);
    bool Exists(string fileName);

    /// <summary>Moves a file out of the way without losing it.</summary>
    void SetAside(string fileName);
}
