using Movra.ControllersAndViews.Online;
using Movra.Runtime;

namespace Movra.ControllersAndViews;

/// <summary>Shows a message: as a row of a list, or in a pop-up.</summary>
public abstract class MessageBarView_core : Component
{
    public MessageParameters? Parameters { get; private set; }

    /// <summary>Built anew only when it reads differently: the focus may stand on it.</summary>
    public void Setup(MessageParameters parameters)
    {
        var isTheSame = parameters.ReadsLike(Parameters);
        Parameters = parameters;
        if (isTheSame)
            return;
        Owner.Empty();
        setupView(parameters);
    }

    protected abstract void setupView(MessageParameters parameters);
}
