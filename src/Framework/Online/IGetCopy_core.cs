namespace Movra.Online.Support;

/// <summary>Is handed out as a copy, so that the original stays as it is.</summary>
public interface IGetCopy_core<out T>
{
    T GetCopy();
}
